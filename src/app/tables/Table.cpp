/*
 * Reloads a table from empty, and finds its file through the name of its class.
 */
#include "app/tables/Table.h"

#include <cxxabi.h>

#include "app/tables/TableRegister.h"

bool ITable::Initialize() {
  Destroy();
  bool isLoaded = false;
  // If `Load` throws, `isLoaded` is never assigned and stays false.
  Guarded(name(), [&] { isLoaded = Load(); });
  return isLoaded;
}

std::string ITable::name() const {
  // The demangled name is allocated with malloc, so it needs `std::free`.
  std::unique_ptr<char, void (*)(void*)> full(abi::__cxa_demangle(typeid(*this).name(), nullptr, nullptr, nullptr),
                                              std::free);
  return std::string(SplitViews(full.get(), ':').back());
}

std::string ITable::fileName() const { return TableRegister::FileOf(name()); }
