import type { Area } from '../route';

/** One page with one line. Viewers find its parts without the usual table of them. */
function createPdf(line: string) {
  const text = `BT /F 18 Tf 40 100 Td (${line}) Tj ET`;
  return `%PDF-1.4
1 0 obj <</Type /Catalog /Pages 2 0 R>> endobj
2 0 obj <</Type /Pages /Kids [3 0 R] /Count 1>> endobj
3 0 obj <</Type /Page /Parent 2 0 R /MediaBox [0 0 300 200] /Contents 4 0 R
  /Resources <</Font <</F <</Type /Font /Subtype /Type1 /BaseFont /Helvetica>>>>>>>> endobj
4 0 obj <</Length ${text.length}>> stream
${text}
endstream endobj
trailer <</Root 1 0 R>>
`;
}

export const { foreignRoutes }: Area = {
  foreignRoutes: {
    'GET /api/form/to-invoice/:id': ({ id }) => ({
      status: 200,
      headers: { 'Content-Type': 'application/pdf' },
      body: createPdf(`Form ${id.replace(/\W/g, '')}`),
    }),
  },
};
