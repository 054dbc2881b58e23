#pragma once

#include "ui/look/UIColor.h"

class Label;
class Sprite;
struct GoodsData;

/// A badge on a product's tile: how many times the user can still buy it, and the time until its sale ends or until it
/// is free again. If there is both to say, the badge switches between the two.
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
