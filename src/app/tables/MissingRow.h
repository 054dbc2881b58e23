#pragma once

/// Passes on what a look-up in `Table` found, and logs it when that is nothing.
template <class Table, class Data, class... Keys>
const Data* OrLogMissing(const Data* row, std::string_view what, const Keys&... keys) {
  if (!row) Log::Warning("[TBL] {0} : {1} is not exists!", Table::Inst().ToString(), Format(what, keys...));
  return row;
}
