#pragma once

#include "app/frame/GameSetting.h"
#include "app/tables/TableReader.h"

/// One text in every language, indexed by `GameSetting::LANGUAGE`.
using LanguageTexts = std::array<std::string, ToInt(GameSetting::LANGUAGE::MAX)>;

/// Table files keep the languages in another order than the enumeration.
inline constexpr std::array kLanguageColumns{GameSetting::LANGUAGE::KOR, GameSetting::LANGUAGE::ENG,
                                             GameSetting::LANGUAGE::SPA, GameSetting::LANGUAGE::JPN,
                                             GameSetting::LANGUAGE::CHI};

/// The ids of the texts in which the languages name themselves, indexed by `GameSetting::LANGUAGE`.
inline constexpr std::array kLanguageNames{991025, 991026, 991027, 991028, 991029};

static_assert(kLanguageColumns.size() == std::tuple_size_v<LanguageTexts> &&
              kLanguageNames.size() == std::tuple_size_v<LanguageTexts>);

/// Reads the last cells of the row, from `first` on. English stands in for the languages that the row lacks. In these
/// cells a full-width comma stands for ", ".
LanguageTexts ReadLanguages(const Row& row, int first);

struct StringData {
  int stringID = 0;
  LanguageTexts szString;

  const std::string& GetString(GameSetting::LANGUAGE language) const { return At(szString, language); }
};

/// The texts of a table file by string id. In the file's cells "\n" stands for a line break.
class StringList {
 public:
  explicit StringList(std::string name) : tblName(std::move(name)) {}

  bool Load(std::string_view path, std::string_view file, bool res);
  bool Load(std::string_view path, bool res);
  void Clear() { dicData.clear(); }

  const StringData* GetData(int stringID) const;
  /// Empty for an unknown id.
  const std::string& GetString(int stringID, GameSetting::LANGUAGE language) const;
  std::string ToString() const { return Format("{0}({1})", tblName, dicData.size()); }

 private:
  bool LoadData(TableReader& reader);

  std::string tblName;
  std::unordered_map<int, StringData> dicData;
};
