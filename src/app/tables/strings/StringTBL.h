#pragma once

#include "app/tables/Table.h"
#include "app/tables/strings/StringList.h"

/// A downloaded table of texts in all languages, which are found by their string ids.
template <class T>
class StringTable : public CustomTable<T> {
 public:
  static const StringData* GetData(int stringID) { return T::Inst().lstString.GetData(stringID); }
  static const std::string& GetString(int stringID, GameSetting::LANGUAGE language) {
    return T::Inst().lstString.GetString(stringID, language);
  }
  std::string ToString() const override { return lstString.ToString(); }
  void Destroy() override { lstString.Clear(); }

 protected:
  explicit StringTable(std::string name) : lstString(std::move(name)) {}

 private:
  bool Load() override { return lstString.Load("TBL", this->fileName(), false); }

  StringList lstString;
};

/// The texts of the interface.
class StringTBL : public StringTable<StringTBL> {
 public:
  StringTBL() : StringTable("StringTBL") {}
};

/// The names of the players.
class StringPlayerTBL : public StringTable<StringPlayerTBL> {
 public:
  StringPlayerTBL() : StringTable("StringPlayerTBL") {}
};
