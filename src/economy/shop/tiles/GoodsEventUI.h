#pragma once

class Label;
class Sprite;
struct GoodsData;

/// The tag in the corner of a product's tile.
class GoodsEventUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const GoodsData& goods);

 private:
  Ref<Sprite> sprite_event;
  Ref<Label> label_event;
};
