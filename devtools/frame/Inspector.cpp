/*
 * Builds an editable page from what a component lists in `Describe`. `Show` turns fields into rows
 * and methods into buttons, and rows leave functions in `refreshers` that `OnLateUpdate` runs to
 * carry the component's values to the screen. Edits go back through `Write` or `Step`, which
 * change the field at its address and then notify the component if it is `Inspected`. `Displays`
 * decides which field types can appear and how their values become text.
 */
#include "devtools/frame/Inspector.h"

#include "devtools/frame/Checkout.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Keyboard.h"
#include "engine/ui/TextInput.h"
#include "engine/ui/Toggle.h"

COMPONENT(Inspector)

namespace {

using Checkout::NumberText;

std::map<const ::FieldType*, Inspector::Display>& Displays() {
  // Created at first use, because `Display` objects register themselves during static
  // initialization, whose order across source files is not fixed.
  static std::map<const ::FieldType*, Inspector::Display> displays;
  return displays;
}

std::string TextOf(const std::string& value) { return value; }
std::string TextOf(bool value) { return value ? "true" : "false"; }
std::string TextOf(int value) { return std::to_string(value); }
std::string TextOf(float value) { return NumberText(value); }
std::string TextOf(Vec2 value) { return NumberText(value.x) + " " + NumberText(value.y); }
std::string TextOf(Vec3 value) { return TextOf(Vec2(value)) + " " + NumberText(value.z); }
std::string TextOf(const Remark& value) { return value.text; }
std::string TextOf(const Choice& value) { return value.name(); }
std::string TextOf(Color value) {
  // Clamped before scaling, so 1.2 gives 255 ("FF"), and 0.5 gives 127.5, rounded to 128 ("80").
  auto byte = [](float part) { return static_cast<int>(std::lround(std::clamp(part, 0.f, 1.f) * 255)); };
  return Format("{0:X2}{1:X2}{2:X2}{3:X2}", byte(value.r), byte(value.g), byte(value.b), byte(value.a));
}

template <class T>
Inspector::Display DisplayOf() {
  return {FieldTypeOf<T>::type, [](const void* field) { return TextOf(*static_cast<const T*>(field)); }};
}

// The array exists for its construction: each `Display` enters itself into `Displays()`.
const Inspector::Display kPlainTypes[] = {DisplayOf<std::string>(), DisplayOf<bool>(),   DisplayOf<int>(),
                                          DisplayOf<float>(),       DisplayOf<Vec2>(),   DisplayOf<Vec3>(),
                                          DisplayOf<Color>(),       DisplayOf<Remark>(), DisplayOf<Choice>()};

template <class T>
T* As(const Fields::Field& field) {
  // Types are told apart by the address of their description; null means that the field has
  // another type.
  return field.type == &FieldTypeOf<T>::type ? static_cast<T*>(field.address) : nullptr;
}

// `at` throws for an unregistered type, so `AddField` checks for that before it makes a row.
std::string TextOf(const Fields::Field& field) { return Displays().at(field.type).text(field.address); }

Ref<Object> Copy(const char* layout, const Ref<Object>& parent, const std::string& name) {
  Ref<Object> copy = Instantiate(UIResc(layout).GetObject(), parent);
  copy->name = name;
  copy->Find<Label>("caption")->SetText(name);
  return copy;
}

// The second remainder handles steps below zero: index 0, step -1 and count 4 give -1, then 3. The
// count must not be 0.
int Around(int index, int by, int count) { return ((index + by) % count + count) % count; }

}  // namespace

void ReadValue(std::string_view text, Choice& value) {
  auto found = std::ranges::find(value.names, text);
  if (found == value.names.end()) throw GameError("one of its names is expected");
  value.index = static_cast<int>(found - value.names.begin());
}

Inspector::Display::Display(const ::FieldType& type, std::string (*text)(const void*), const EnumNames* members)
    : text(text), members(members) {
  // Stores a copy; if a type is registered twice, the first display stays.
  Displays().emplace(&type, *this);
}

Ref<Inspector> Inspector::Open(const Ref<Object>& parent) { return MakeUI<Inspector>(parent, "Tools/Inspector"); }

void Inspector::Describe(Fields& f) {
  FIELDS(tabs, sheet, rows, buttons);
  METHOD(OnClick_Fold);
}

void Inspector::Add(const std::string& caption, const Ref<Component>& component) {
  // Taken before the push, so it is the index of the new page, which the tab's click handler
  // keeps.
  int page = Count(pages);
  pages.push_back(component);
  Copy("Tools/InspectorTab", tabs, caption)->Get<TouchArea>()->onClick.Add({this, [this, page] { Show(page); }});
  if (page == 0) Show(0);
}

void Inspector::Show(int page) {
  tabs->Child(page)->Get<Toggle>()->SetQuietly(true);
  // The refreshers hold widgets and field addresses of the old page, so they go along with its
  // rows.
  refreshers.clear();
  rows->DestroyChildren();
  buttons->DestroyChildren();
  shown = At(pages, page);
  // A page without a component stays blank, and `onShow` is not called.
  if (!shown) return;
  Fields described{.wantsMethods = true};
  shown->Describe(described);
  for (const Fields::Field& field : described.fields) AddField(field);
  for (const Fields::Method& method : described.methods) AddButton(method);
  onShow(page);
}

void Inspector::AddField(const Fields::Field& field) {
  // A record is flattened into rows for its parts, and records inside it likewise. `OnEdited` then
  // gets the name of the part, not that of the record.
  if (field.type->kind == ::FieldType::Kind::Record) {
    Fields parts;
    field.type->describe(field.address, parts);
    for (const Fields::Field& part : parts.fields) AddField(part);
  }
  if (!Displays().contains(field.type)) return;

  if (bool* flag = As<bool>(field)) {
    Ref<Toggle> toggle = AddRow("Tools/InspectorFlag", field)->Get<Toggle>();
    // Goes through text like the other rows, so that `Write` also notifies the component.
    toggle->onChange.Add({this, [=, this] { Write(field, TextOf(toggle->value())); }});
    // Set quietly, so that a refresh is not taken for a click and written back.
    refreshers.push_back([=] { toggle->SetQuietly(*flag); });
  } else if (As<Remark>(field) || As<Choice>(field) || Displays().at(field.type).members) {
    Ref<Object> row = AddRow(As<Remark>(field) ? "Tools/InspectorRemark" : "Tools/InspectorChoice", field);
    for (auto [name, by] : {std::pair{"previous", -1}, std::pair{"next", 1}}) {
      // A layout may lack the arrows; its row then just shows the value.
      if (auto arrow = row->Find<Button>(name)) arrow->onClick.Add({this, [this, field, by = by] { Step(field, by); }});
    }
    refreshers.push_back([=, value = row->Find<Label>("value")] { value->SetText(TextOf(field)); });
  } else {
    Ref<TextInput> input = AddRow("Tools/InspectorText", field)->Find<TextInput>("value");
    // Remembers the text last shown in order to recognize an edit. While the input has the focus
    // it is left alone; afterwards, a different text is written and the field's value is shown
    // again. If "abc" replaces "0.6" in a number's row, `Write` rejects it and "0.6" returns.
    refreshers.push_back([=, this, text = input->value()]() mutable {
      if (input->hasFocus()) return;
      if (input->value() != text) Write(field, input->value());
      input->SetQuietly(TextOf(field));
      text = input->value();
    });
  }
}

void Inspector::AddButton(const Fields::Method& method) {
  Ref<Object> button = Copy("Tools/InspectorButton", buttons, method.name);
  button->Get<Button>()->onClick.Add(method.call);
  // A name that ends in one character in parentheses gets that key: "Go(K)" leaves "(K)" and so
  // "K". Without a parenthesis, `rfind` gives `npos`, which `min` turns into an empty end.
  std::string_view name = method.name, end = name.substr(std::min(name.rfind('('), name.size()));
  if (end.size() == 3) button->Add<Hotkey>()->key = end.substr(1, 1);
}

Ref<Object> Inspector::AddRow(const char* layout, const Fields::Field& field) { return Copy(layout, rows, field.name); }

void Inspector::Write(const Fields::Field& field, std::string_view text) {
  if (!shown) return;
  try {
    field.type->read(field.address, text);
  } catch (const GameError&) {
    return;  // The text is not a valid value, so the row shows the old one again.
  }
  // Reached after a successful read, so the component is not told of rejected text.
  if (auto* listener = dynamic_cast<Inspected*>(shown.get())) listener->OnEdited(field.name);
}

void Inspector::Step(const Fields::Field& field, int by) {
  if (!shown) return;
  if (Choice* choice = As<Choice>(field)) {
    // Also keeps a count of zero away from the division in `Around`.
    if (choice->names.empty()) return;
    choice->index = Around(choice->index, by, Count(choice->names));
    if (auto* listener = dynamic_cast<Inspected*>(shown.get())) listener->OnEdited(field.name);
    return;
  }
  const auto& members = Displays().at(field.type).members->members;
  // Finds the current member by its name, then writes the neighbor's name; past the last member it
  // goes on with the first.
  auto now = std::ranges::find(members, TextOf(field), &EnumNames::Member::name);
  Write(field, members[Around(static_cast<int>(now - members.begin()), by, Count(members))].name);
}

void Inspector::OnLateUpdate() {
  if (!shown) return;
  // Text rows can call `Write` from inside this loop, so an `OnEdited` must not call `Show`, which
  // clears the list being walked.
  for (const auto& refresh : refreshers) refresh();
}

void Inspector::OnClick_Fold() { sheet->SetActive(!sheet->activeSelf()); }
