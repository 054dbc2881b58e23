/*
 * Reads the font and picture names of each language and translates the file's language numbers
 * into `LANGUAGE` values.
 */
#include "app/tables/strings/LanguageSettingTBL.h"

#include "app/tables/strings/StringList.h"

TABLE(LanguageSettingTBL)

LanguageSettingTBLData LanguageSettingTBL::ReadRow(const Row& row) {
  return {SetReplaceLanguageType(row.Int(0)), row.Text(1), row.Text(2), row.Text(3), row.Text(4), row.Text(5)};
}

GameSetting::LANGUAGE LanguageSettingTBL::SetReplaceLanguageType(int tblLanguageType) {
  // The file counts from 1: 1 is Korean and 3 is Spanish, while 0 or 6 falls outside the columns
  // and gives English.
  int column = tblLanguageType - 1;
  return HasIndex(kLanguageColumns, column) ? kLanguageColumns[column] : GameSetting::LANGUAGE::ENG;
}
