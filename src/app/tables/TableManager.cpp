/*
 * Keeps plain pointers to tables that live elsewhere. `Register` fills the list, `Initialize`
 * loads its tables in that order, and `Destroy` empties both the tables and the list, after which
 * they have to be registered again.
 */
#include "app/tables/TableManager.h"

#include "app/tables/Table.h"
#include "app/tables/TableBinary.h"

bool TableManager::Register(ITable* tbl) {
  if (!tbl) return false;
  if (Contains(lstTable, tbl)) {
    LogError("Table is exists! : {0}", tbl->ToString());
    return false;
  }
  lstTable.push_back(tbl);
  return true;
}

bool TableManager::Initialize() {
  // Otherwise a second run would still report the failures of the first.
  failed.clear();
  for (ITable* table : lstTable) {
    if (table->Initialize()) continue;
    LogError("Table initialzie failed! : {0}", table->ToString());
    failed.push_back(table->name());
  }
  return failed.empty();
}

void TableManager::Destroy() {
  // The list is already empty while the tables are being destroyed; the loop walks the old one.
  for (ITable* table : std::exchange(lstTable, {})) table->Destroy();
  failed.clear();
}

void TableManager::SaveBinary(const std::filesystem::path& dir, bool isReload) {
  for (ITable* table : lstTable) {
    // `ITable` is unrelated to `ITableBinary`, so the cast gives null for tables without a binary
    // form, and these are skipped.
    auto* binary = dynamic_cast<ITableBinary*>(table);
    if (binary && !binary->SaveBinary(dir, isReload)) LogError("Binary save failed! : {0}", table->ToString());
  }
}

void TableManager::Write(::Log::Level level, const std::string& message) {
  ::Log::Write(level, Format("{0:f5}\t[TBL] {1}", Time::real, message));
}
