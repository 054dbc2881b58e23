#pragma once

#include "app/tables/Table.h"

/// How the box of an offer looks.
struct PaymentTemplateData {
  int imageUID;
  std::string imageType;
  /// The name of a texture in "Texture/Banner".
  std::string imageName;
  /// The warning's id is 0 if there is none.
  StringId directItemDesc, directWarningDesc;
};

/// The looks of the offers that are announced at login.
class PaymentTemplateTBL : public ListTable<PaymentTemplateTBL, PaymentTemplateData> {
 public:
  static const PaymentTemplateData* GetData(int uid) { return FindRow(&PaymentTemplateData::imageUID, uid); }

 private:
  PaymentTemplateData ReadRow(const Row& row) override;
};
