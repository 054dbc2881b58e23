/*
 * Turns the text of layout attributes into values, with one `ReadValue` for each type, and
 * supplies the field type of `Event`. A wrong count of words or numbers throws before the field is
 * written, so the old value stays.
 */
#include "engine/scene/Fields.h"

#include "engine/layout/Styles.h"

namespace {

// Returns at least one number, so callers may use the first without a test.
std::vector<float> Numbers(std::string_view text, size_t most) {
  std::vector<float> numbers;
  for (std::string_view word : Words(text)) numbers.push_back(ParseFloat(word));
  if (numbers.empty() || numbers.size() > most) throw GameError(Format("1 to {0} numbers are expected", most));
  return numbers;
}

}  // namespace

void ReadValue(std::string_view text, bool& value) {
  if (text != "true" && text != "false") throw GameError("true or false is expected");
  value = text == "true";
}

void ReadValue(std::string_view text, std::string& value) { value = text; }

void ReadValue(std::string_view text, StringId& value) { value = {ParseInt(text)}; }

void ReadValue(std::string_view text, Vec2& value) {
  auto numbers = Numbers(text, 2);
  // A single number counts for both axes: "3" gives (3, 3).
  value = {numbers.front(), numbers.back()};
}

void ReadValue(std::string_view text, Vec3& value) {
  auto numbers = Numbers(text, 3);
  // One number sets x and y, and with fewer than three z keeps its value: "2" turns (0, 0, 7) into
  // (2, 2, 7).
  if (numbers.size() == 1) numbers.push_back(numbers[0]);
  value = {numbers[0], numbers[1], numbers.size() == 3 ? numbers[2] : value.z};
}

void ReadValue(std::string_view text, Color& value) {
  auto words = Words(text);
  std::optional<Color> color = words.empty() ? std::nullopt : Styles::FindColor(words[0]);
  if (!color || words.size() > 2) throw GameError("a colour's name or digits are expected, and perhaps an alpha");
  value = words.size() == 2 ? color->WithAlpha(ParseFloat(words[1])) : *color;
}

void ReadValue(std::string_view text, Edges& value) {
  auto numbers = Numbers(text, 4);
  if (numbers.size() == 3) throw GameError("1, 2 or 4 numbers are expected");
  // Missing sides repeat from the start: "4 8" gives left 4, top 8, right 4, bottom 8. Three
  // numbers are refused above, because the bottom would wrap round to the left's value.
  auto side = [&](size_t index) { return numbers[index % numbers.size()]; };
  value = {side(0), side(1), side(2), side(3)};
}

void ReadValue(std::string_view text, Event& value) {
  auto names = Words(text);
  // Replaces the names from an earlier text, but leaves callbacks added in code alone.
  value.methods.assign(names.begin(), names.end());
}

constinit const FieldType FieldTypeOf<Event>::type{
    .kind = FieldType::Kind::Event,
    .read = [](void* field, std::string_view text) { ReadValue(text, *static_cast<Event*>(field)); },
    // Callbacks that were added in code are not copied, because they belong to one widget.
    .copy =
        [](void* field, const void* source) {
          static_cast<Event*>(field)->methods = static_cast<const Event*>(source)->methods;
        }};
