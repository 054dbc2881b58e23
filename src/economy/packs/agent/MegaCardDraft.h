#pragma once

#include "economy/packs/agent/DraftAgentInfo.h"
#include "ui/screens/UIBase.h"

class ClipPlayer;
class MegaCardDraft_Init;
class MegaCardDraft_Result;
class Picture;
struct GoodsData;

/// A card agent offers a hand of players for a while. The user can buy the whole hand; before that, they can protect
/// some of the players and have the others replaced.
class MegaCardDraft : public UIBase {
 public:
  /// With `bInit`, the cards lie face down, because the user has not seen this hand yet.
  static Ref<MegaCardDraft> Open(const Net::DraftAgentInfo& info, const Ptr<GoodsData>& goods, bool bInit);

  void Describe(Fields& f) override;
  void Init() override;
  /// The back key does nothing until all cards have been turned up.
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
