/*
 * Leads the user through an agent's offer, from the opening clip to buying, replacing or leaving.
 * Open hands the offer to Apply, which starts the clip; OnUpdate waits for its end and then shows
 * a new hand card by card through `init`, or a known hand at once in `result`. `result` reads this
 * object's `info` through a pointer, so marks are changed here and the panel is then told to
 * redraw. An offer that has run out is dismissed on closing.
 */
#include "economy/packs/agent/MegaCardDraft.h"

#include "app/assets/AssetLoader.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/MoneyUtility.h"
#include "economy/packs/agent/AgentMessages.h"
#include "economy/packs/agent/MegaCardDraft_Init.h"
#include "economy/packs/agent/MegaCardDraft_Result.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/ShopPopUp.h"
#include "economy/shop/tables/RuleFutureTBL.h"
#include "economy/store/PurchaseManager.h"
#include "engine/draw/Texture.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("EffectUI/MegaCardDraft", MegaCardDraft)

using namespace Manage::Utility;

Ref<MegaCardDraft> MegaCardDraft::Open(const Net::DraftAgentInfo& info, const Ptr<GoodsData>& goods, bool bInit) {
  // Apply and the code after it use the rule row without checking it, so goods without one are
  // turned away here, with an empty result.
  if (!goods || !RuleFutureTBL::GetData(goods->itemUID)) return {};
  auto draft = MainUI::ActiveUI<MegaCardDraft>(UI::MegaCardDraft, "EffectUI/MegaCardDraft");
  if (draft) draft->Apply(info, goods, bInit);
  return draft;
}

void MegaCardDraft::Describe(Fields& f) {
  FIELDS(init, result, anim_Eff, foil, strip);
  METHOD(OnAniEvent_Start2);
}

void MegaCardDraft::Init() {
  // The panels don't know each other or this class; they report through these callbacks, and each
  // decision is made here.
  init->onPlayEnd = {this, &MegaCardDraft::OnInitEnd};
  result->onClose = {this, &MegaCardDraft::Close};
  result->onReOpen = {this, &MegaCardDraft::OnReOpen};
  result->onProtect = {this, &MegaCardDraft::OnProtect};
  result->onBuy = {this, &MegaCardDraft::OnBuy};
}

void MegaCardDraft::Apply(const Net::DraftAgentInfo& newInfo, const Ptr<GoodsData>& newGoods, bool isNewHand) {
  info = newInfo;
  goods = newGoods;
  bInit = isNewHand;
  // Has to follow the copy into `info`, which would overwrite it, and come before `result` reads
  // the maximums and prices.
  info.tableData = RuleFutureTBL::Keep(RuleFutureTBL::GetData(goods->itemUID));
  goods->goodsState = GoodsState::Ing;
  goods->expireTimer = info.timer;

  UIUtil::SetActive(init, false);
  UIUtil::SetActive(result, false);
  UIUtil::SetTexture(foil, AssetLoader::LoadAsset<Texture>("Texture/Pack", "pack_legend"));
  UIUtil::SetTexture(strip, AssetLoader::LoadAsset<Texture>("Texture/Pack", "pack_legend_top"));
  AppSound::PlayUISound(UIEffectSound::Card_Draft_Start1);
  anim_Eff->Play();
  bLoading = true;
}

void MegaCardDraft::OnUpdate() {
  // `bLoading` lets the step below run once for each Apply. Without it, the next panel would be
  // started again in each frame after the clip.
  if (!bLoading || anim_Eff->IsPlaying()) return;
  bLoading = false;
  bInit ? init->Apply(info.agentCards) : OnInitEnd();
}

void MegaCardDraft::OnAniEvent_Start2() { AppSound::PlayUISound(UIEffectSound::Card_Draft_Start2); }

void MegaCardDraft::OnInitEnd() {
  // A known hand also comes this way straight from OnUpdate; `init` is already hidden then.
  UIUtil::SetActive(init, false);
  result->Apply(info, goods);
}

void MegaCardDraft::OnProtect(int slotIndex) {
  constexpr StringId kNoProtectionLeft{936567};
  // Only a new mark is checked against the maximum. With a maximum of 3 and three marks, a fourth
  // card is refused, but a tap on a marked card still takes its mark away.
  if (!info.IsProtected(slotIndex) && info.remainProtectCount() <= 0)
    return MessageUI::Active(GetStringFormat(kNoProtectionLeft, info.tableData->btProtectMaxCount));
  info.UpdateProtect(slotIndex);
  result->ApplyReOpen();
}

void MegaCardDraft::OnReOpen() {
  constexpr StringId kTooManyProtected{936568}, kNoReOpenLeft{936569}, kOthersLeave{936584};
  // Using up all the marks is fine, so the test is for less than 0: with a maximum of 3, three
  // marks leave 0 and pass, while four leave -1. That can happen because ApplyCards adds marks
  // without a check.
  if (info.remainProtectCount() < 0)
    return MessageUI::Active(GetStringFormat(kTooManyProtected, info.tableData->btProtectMaxCount));
  if (!info.IsEnableReOpen()) return MessageUI::Active(kNoReOpenLeft);
  auto money = E_GAME_MONEY(info.tableData->btProtectMoneyType);
  // On false, the whole screen closes and no request is sent.
  if (!Manage::App::Utility::OpenMoveShopMessageBox(money, info.totalReOpenAmount())) return Close();
  MessageBoxExtras cost;
  // The choice below yields the field itself, so the amount lands in just one of the three. A
  // currency other than points or mileage is shown as cash.
  bool isForGold = money == E_GAME_MONEY::eGM_POINT, isForMileage = money == E_GAME_MONEY::eGM_MILEAGE;
  (isForGold ? cost.nGold : isForMileage ? cost.nMileage : cost.nCash) = info.totalReOpenAmount();
  // The lambda reads the goods and the marks when it runs, not when the question is put.
  MessageBoxUI::Ask({.notiType = NotiType::Question, .msg = kOthersLeave},
                    {this, [this] { Net::GProtocol::OnSend_R_AGENT_UPDATE(goods->goodsID, info.protectCards); }}, cost);
}

void MegaCardDraft::OnBuy() {
  constexpr StringId kWantToBuy{936330};
  // No question here, because the device's store asks the user to confirm the purchase.
  if (goods->buyMethod == GoodsBuyMethod::Directly) return void(PurchaseManager::Purchase(goods));
  MessageBoxExtras cost;
  // The same choice as in OnReOpen, made by the way of buying. The price comes from the first slot
  // of the goods.
  bool isForGold = goods->buyMethod == GoodsBuyMethod::Gold, isForMileage = goods->buyMethod == GoodsBuyMethod::Mileage;
  (isForGold ? cost.nGold : isForMileage ? cost.nMileage : cost.nCash) = At(goods->slotData, 0).salePrice;
  std::string question = Format("{0} {1}", GetItemName(goods->itemUID, 0), GetString(kWantToBuy));
  MessageBoxUI::Ask({.notiType = NotiType::Question, .msg = question},
                    {this, [this] { PurchaseManager::Purchase(goods); }}, cost);
}

void MegaCardDraft::Close() {
  SetActive(false);
  // Leaving early doesn't dismiss the agent. Expiry reaches this point through the result panel,
  // which calls `onClose` once the timer has run out.
  if (info.timer.isExpire()) {
    // The user may just have been asked whether they want to buy or exchange these players.
    MessageBoxUI::CancelQuestion();
    GoodsManager::DismissAgent(*goods);
  }
  ShopPopUp::Check_EventGoods(goods->goodsID);
}

bool MegaCardDraft::Shuts() {
  // Uses the handler of the panel's close button, so the back key makes the same sound and takes
  // the same path.
  if (result->isActive()) result->OnClickClose();
  return true;
}
