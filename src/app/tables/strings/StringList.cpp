/*
 * Reads multilingual rows and keeps them by string id. Both `Load` versions open a reader and hand
 * it to `LoadData`, which adds to the entries already held, so a reload needs `Clear` first.
 */
#include "app/tables/strings/StringList.h"

LanguageTexts ReadLanguages(const Row& row, int first) {
  LanguageTexts texts;
  for (GameSetting::LANGUAGE language : kLanguageColumns) {
    // Korean and English are read in any case. With `first` 1 and three cells, they take cells 1
    // and 2, and the other languages copy English. That works because English comes before them in
    // `kLanguageColumns`.
    bool isTranslated = first < row.size() || language == kLanguageColumns[0] || language == GameSetting::LANGUAGE::ENG;
    std::string& text = At(texts, language);
    text = isTranslated ? row.Text(first++) : At(texts, GameSetting::LANGUAGE::ENG);
    // A cell cannot contain a plain comma, so a full-width one stands for it. Only Chinese keeps the full-width comma.
    if (language != GameSetting::LANGUAGE::CHI && HasText(text, "，")) text = Replace(text, "，", ", ");
  }
  return texts;
}

bool StringList::Load(std::string_view path, std::string_view file, bool res) {
  TableReader reader;
  return reader.Open(path, file, res) && LoadData(reader);
}

bool StringList::Load(std::string_view path, bool res) {
  TableReader reader;
  return reader.Open(path, res) && LoadData(reader);
}

bool StringList::LoadData(TableReader& reader) {
  return reader.ReadRows([this](const Row& row) {
    StringData data{row.Int(0), ReadLanguages(row, 1)};
    for (std::string& text : data.szString) {
      // The cell holds a backslash and the letter n, which become one real line break.
      if (HasText(text, "\\n")) text = Replace(text, "\\n", "\n");
    }
    // The first text of a repeated id stays, and the later row is reported at its id cell.
    if (!dicData.try_emplace(data.stringID, std::move(data)).second) row.Fail(0, "repeated key");
  });
}

const StringData* StringList::GetData(int stringID) const {
  auto place = dicData.find(stringID);
  return place == dicData.end() ? nullptr : &place->second;
}

const std::string& StringList::GetString(int stringID, GameSetting::LANGUAGE language) const {
  // The result is a reference, so the empty text must outlive the call.
  static const std::string none;
  const StringData* data = GetData(stringID);
  return data ? data->GetString(language) : none;
}
