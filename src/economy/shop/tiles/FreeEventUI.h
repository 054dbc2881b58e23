#pragma once

class Label;
struct GoodsData;

/// Takes the place of the price if the user pays for a product by watching an advert. Invites them to watch one, or
/// counts down until they can watch the next.
class FreeEventUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<GoodsData>& goods);

 protected:
  void OnUpdate() override { ShowState(); }

 private:
  void ShowState();

  Ref<Object> go_Free, go_Delay;
  Ref<Label> label_DelayTime;
  Ptr<GoodsData> goodsData;
};
