#pragma once

class Label;
class Sprite;

/// An enchant level on the plate of its tier, as a card wears it.
class EnchantMarkUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(int enchant);

 private:
  Ref<Sprite> sprite_EnchantBG;
  Ref<Label> label_Enchant;
};
