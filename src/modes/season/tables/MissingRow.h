#pragma once

#include "app/helpers/Debug.h"

/// Passes on what a look-up in `Table` found, and tells the developer when that is nothing.
template <class Table, class Data, class... Keys>
const Data* OrLogMissing(const Data* row, std::string_view what, const Keys&... keys) {
  if (!row) Debug::LogErrorFormat("[TBL] {0} : {1} is not exists!", Table::Inst().ToString(), Format(what, keys...));
  return row;
}
