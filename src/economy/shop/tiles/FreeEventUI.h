#pragma once

class Label;
struct GoodsData;

/// Replaces the price of products that cost watching an advert: it invites the user to watch one, or counts down to the
/// next.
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
