/*
 * Builds a row of option buttons and keeps track of the chosen value. Apply replaces the whole
 * row; afterwards a click passes through Select, which moves the mark, and then onChange, whose
 * receiver can already read the new value.
 */
#include "team/growth/widgets/RepeatOptionsUI.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "ui/screens/UIUtil.h"

COMPONENT(RepeatOptionsUI)

void RepeatOptionsUI::Describe(Fields& f) { FIELDS(optionTemplate); }

void RepeatOptionsUI::Apply(const std::vector<Option>& options, int chosen) {
  for (const auto& [value, button] : std::exchange(buttons_, {})) Destroy(button);
  for (const Option& option : options) {
    Ref<Object> button = UIUtil::GetFromTemplate(object(), optionTemplate);
    button->name = Format("option.{0}", option.value);
    UIUtil::SetColor(UIUtil::SetLabel(button, "label_Desc", option.caption), option.color.value_or(Color::White()));
    // Without a colour the stripe is fully transparent, while the caption above turns white.
    UIUtil::SetColor(button->Find<Sprite>("sprite_Color"), option.color.value_or(Color::Bytes(0, 0, 0, 0)));
    button->Get<Button>()->SetEnabled(option.isEnabled);
    // The value is copied into the handler, because the option belongs to the caller's list and
    // may be gone by the time of a click.
    button->Get<Button>()->onClick.Add({this, [this, value = option.value] {
                                          Select(value);
                                          onChange();
                                        }});
    buttons_.emplace_back(option.value, button);
  }
  // With options 1, 3 and 5, a chosen 4 becomes 1. An empty row keeps the value as it is, since it
  // has no first option to fall back on. Neither case calls onChange.
  bool isOffered = options.empty() || std::ranges::count(options, chosen, &Option::value) > 0;
  Select(isOffered ? chosen : options.front().value);
}

void RepeatOptionsUI::Select(int value) {
  value_ = value;
  for (const auto& [own, button] : buttons_) button->Find("go_Chosen")->SetActive(own == value);
}
