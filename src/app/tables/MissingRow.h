#pragma once

/// Returns the row that a look-up in `Table` has found, and logs a warning if it is null.
template <class Table, class Data, class... Keys>
const Data* OrLogMissing(const Data* row, std::string_view what, const Keys&... keys) {
  if (!row) Log::Warning("[TBL] {0} : {1} is not exists!", Table::Inst().ToString(), Format(what, keys...));
  return row;
}
