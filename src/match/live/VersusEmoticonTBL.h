#pragma once

#include "app/tables/Table.h"

struct EmoticonData {
  int ID;
  /// The picture lies in "Texture/Emoticon".
  std::string name, spriteName;
  bool isUse;
};

/// The emoticons that two users can send each other while they play a match.
class VersusEmoticonTBL : public ListTable<VersusEmoticonTBL, EmoticonData> {
 public:
  static const std::vector<EmoticonData>& GetDataList() { return Rows(); }
  /// Null for an unknown id.
  static const EmoticonData* GetData(int id);

 private:
  EmoticonData ReadRow(const Row& row) override;
};
