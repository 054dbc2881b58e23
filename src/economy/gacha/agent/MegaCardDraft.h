#pragma once

#include "ui/screens/UIBase.h"
#include "user/results/DraftAgentInfo.h"

class ClipPlayer;
class MegaCardDraft_Init;
class MegaCardDraft_Result;
class Picture;
struct GoodsData;

/// A card agent comes with a hand of players. Until he leaves, the user may protect some of them and have the others
/// drawn anew, and buy the whole hand.
class MegaCardDraft : public UIBase {
 public:
  /// `bInit` turns up a hand that the user has not seen yet.
  static Ref<MegaCardDraft> Open(const Net::DraftAgentInfo& info, const Ptr<GoodsData>& goods, bool bInit);

  void Describe(Fields& f) override;
  void Init() override;
  /// The back key waits for the end of the show.
  bool Shuts() override;
  void Close();

  void OnAniEvent_Start2();

 protected:
  void OnUpdate() override;

 private:
  void Apply(const Net::DraftAgentInfo& newInfo, const Ptr<GoodsData>& newGoods, bool isNewHand);
  void OnInitEnd();
  void OnReOpen();
  void OnProtect(int slotIndex);
  void OnBuy();

  Ref<MegaCardDraft_Init> init;
  Ref<MegaCardDraft_Result> result;
  Ref<ClipPlayer> anim_Eff;
  Ref<Picture> foil, strip;
  Net::DraftAgentInfo info;
  Ptr<GoodsData> goods;
  bool bInit = false, bLoading = false;
};
