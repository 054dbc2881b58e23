#include "tests/support/Tables.h"

#include "app/tables/TableManager.h"
#include "app/tables/TableRegister.h"
#include "engine/services/Resources.h"

void LoadTables() {
  if (TableManager::Inst().isValid()) return;
  TableRegister::RegisterAll();
  TableManager::Inst().Initialize();
}

TableText::TableText(ITable& table, std::string text)
    : table_(table), file_("TBL/" + table.fileName() + ".csv"), before_(Resources::BuiltIn().Read(file_)) {
  LoadTables();
  Resources::Override(file_, std::move(text));
  isLoaded = table_.Initialize();
}

TableText::~TableText() {
  Resources::Override(file_, before_.value_or(""));
  table_.Initialize();
}
