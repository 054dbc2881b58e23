/*
 * Parses XML and reports errors by line.
 */
#include "engine/layout/Xml.h"

// Keeps a view of the text for counting lines, so the text must outlive this object.
Xml::Xml(std::string_view text) : text_(text) {
  pugi::xml_parse_result result = document_.load_buffer(text.data(), text.size());
  if (!result) Fail(result.offset, result.description());
}

void Xml::Fail(pugi::xml_node element, std::string_view problem) const { Fail(element.offset_debug(), problem); }

void Xml::Fail(ptrdiff_t offset, std::string_view problem) const {
  throw GameError(Format("line {0}: {1}", 1 + std::ranges::count(text_.substr(0, offset), '\n'), problem));
}
