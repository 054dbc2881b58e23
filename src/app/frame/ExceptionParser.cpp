#include "app/frame/ExceptionParser.h"

#include <cxxabi.h>

namespace {

std::string TypeName(const std::type_info& type) {
  std::unique_ptr<char, void (*)(void*)> name(abi::__cxa_demangle(type.name(), nullptr, nullptr, nullptr), std::free);
  return name ? name.get() : type.name();
}

}  // namespace

std::string ExceptionParser::ToString() const {
  std::string text = Format("[ {0} ]\n\nException Message : {1}\nException Type : {2}", playerId ? playerId() : "",
                            handler.what(), TypeName(typeid(handler)));
  if (auto* error = dynamic_cast<const GameError*>(&handler)) {
    std::string_view function = error->where.function_name();
    text += Format("\n  at {0}", function.substr(0, function.find('(')));
  }
  return text;
}
