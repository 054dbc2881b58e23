#pragma once

#include <pugixml.hpp>

/// A parsed XML text that can say on which line an element stands.
class Xml {
 public:
  /// Throws on a text that is not well formed.
  explicit Xml(std::string_view text);

  pugi::xml_node root() const { return document_.document_element(); }
  [[noreturn]] void Fail(pugi::xml_node element, std::string_view problem) const;

 private:
  [[noreturn]] void Fail(ptrdiff_t offset, std::string_view problem) const;

  std::string_view text_;
  pugi::xml_document document_;
};
