#pragma once

class Label;
class Sprite;

/// An enchant level as cards show it, on a background that depends on the level.
class EnchantMarkUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(int enchant);

 private:
  Ref<Sprite> sprite_EnchantBG;
  Ref<Label> label_Enchant;
};
