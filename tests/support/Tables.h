#pragma once

#include "app/tables/Table.h"

/// Loads all registered tables from the content, unless they are loaded already.
void LoadTables();

/// Fills a table from a text, as long as this object exists: `TableText items(ItemTBL::Inst(), "1,2\n3,4");`
class TableText {
 public:
  TableText(ITable& table, std::string text);
  ~TableText();
  TableText(const TableText&) = delete;

  /// Whether the table took the whole text.
  bool isLoaded = false;

 private:
  ITable& table_;
  std::string file_;
  std::optional<std::string> before_;
};
