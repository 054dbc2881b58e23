#pragma once

#include "app/frame/GameSetting.h"
#include "app/tables/Table.h"

struct LanguageSettingTBLData {
  GameSetting::LANGUAGE languageType{};
  std::string fontPrefabName, loadingImageName, loadingEffPrefab, stadiumImageName, appIconName;
};

/// The font and pictures that go with each language.
class LanguageSettingTBL : public ListTable<LanguageSettingTBL, LanguageSettingTBLData> {
 public:
  static const LanguageSettingTBLData* GetData(GameSetting::LANGUAGE type) {
    return FindRow(&LanguageSettingTBLData::languageType, type);
  }
  /// Despite its name, returns the `LANGUAGE` for a number in this table's file. These numbers count from 1, in the
  /// order of the string tables' columns.
  static GameSetting::LANGUAGE SetReplaceLanguageType(int tblLanguageType);

 private:
  LanguageSettingTBLData ReadRow(const Row& row) override;
};
