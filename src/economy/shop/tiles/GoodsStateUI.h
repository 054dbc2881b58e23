#pragma once

#include "ui/look/UIColor.h"

class Label;
class Sprite;
struct GoodsData;

/// A badge on a product's tile: how many times the user can still buy it, and how long its sale or its wait lasts. If
/// it has both to say, it switches between them.
class GoodsStateUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<GoodsData>& goods);

  Callback<> onTimeOver;

 protected:
  void OnUpdate() override { Show(); }

 private:
  struct Face {
    std::string text;
    UIColor color;
  };

  std::optional<Face> CountFace() const;
  std::optional<Face> TimeFace() const;
  void Show();

  Ref<Sprite> sprite_Label;
  Ref<Label> label_Notice;
  Ptr<GoodsData> goods;
  bool isCountingDown = false, showsTime = false;
};
