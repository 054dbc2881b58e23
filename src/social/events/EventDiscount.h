#pragma once

class Label;

/// The badge of an event on a button or a price.
class EventDiscount : public Component {
 public:
  void Describe(Fields& f) override;
  void SetActive(bool value) { object().SetActive(value); }
  void SetString(int evtRate, StringId stringID = StringId{925645});

 private:
  Ref<Label> label_Evt;
};
