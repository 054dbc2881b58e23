#pragma once

class Label;

namespace Unit {

/// A line of text about a running event.
class EventGroup : public Component {
 public:
  void Describe(Fields& f) override;
  void SetActive(bool active) { object().SetActive(active); }
  void Set_String(StringId stringId);
  /// Fills the text with the rate. `format` is a number format such as "0.#".
  void Set_String(StringId stringId, float evtRate, std::string_view format);

 private:
  Ref<Label> label_Evt;
};

}  // namespace Unit
