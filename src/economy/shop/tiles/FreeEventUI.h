#pragma once

class Label;
struct GoodsData;

/// Stands in place of the price if a product costs watching an advert. Invites the user to watch one, or counts down
/// until they can watch the next.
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
