#include "economy/shop/tables/PaymentTemplateTBL.h"

TABLE(PaymentTemplateTBL)

PaymentTemplateData PaymentTemplateTBL::ReadRow(const Row& row) {
  return {.imageUID = row.Int(0),
          .imageType = row.Text(1),
          .imageName = row.Text(2),
          .directItemDesc = row.StringId(3),
          .directWarningDesc = row.StringId(4)};
}
