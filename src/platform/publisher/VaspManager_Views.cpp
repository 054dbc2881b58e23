#include "app/frame/AppScene.h"
#include "engine/services/Json.h"
#include "engine/services/Platform.h"
#include "platform/publisher/VaspManager.h"
#include "ui/boxes/IfOk.h"
#include "ui/boxes/MessageBoxUI.h"

namespace VaspManager {
namespace {

using Sdk::PromotionEvent;

struct CouponText {
  int firstCode, lastCode, text;
};
constexpr CouponText kCouponTexts[] = {{100, 100, 999057}, {200, 204, 999049}, {300, 300, 999050}, {301, 302, 999051},
                                       {303, 303, 999052}, {304, 304, 999053}, {305, 306, 999054}, {400, 401, 999055}};

void NoteUnknown(std::string_view view, PromotionEvent event) {
  if (event != PromotionEvent::Open && event != PromotionEvent::Close && event != PromotionEvent::Exit)
    Log::Warning("[{0}] Unknown PromotionEventType : {1}", view, NameOf(event));
}

/// True if the call succeeded; otherwise shows the error.
bool Check(const Sdk::Result& result) {
  if (!IsSuccess(result)) ShowError(result);
  return result.isSuccess();
}

}  // namespace

void ShowExitView() {
  constexpr StringId kAskToQuit{811011};
  if (isVasp()) return Sdk::publisher->ShowExit(OnPromotionExit);
  MessageBoxUI::Open(
      {.msgType = MsgType::OkCancel, .notiType = NotiType::Question, .msg = kAskToQuit, .onMsg = IfOk([] {
                                                                                          Platform::Inst().Quit();
                                                                                        })});
}

void OnPromotionExit(const Sdk::Result& result, PromotionEvent event) {
  if (!result.isSuccess()) return OnShowVaspDialog(result);
  NoteUnknown("OnPromotionExit", event);
  if (event == PromotionEvent::Exit) Platform::Inst().Quit();
}

void OnShowPromotionBanner(const Sdk::Result& result, PromotionEvent event) {
  if (IsSuccess(result)) NoteUnknown("OnShowPromotionBanner", event);
}

void OnPromotionEvent(const Sdk::Result& result, PromotionEvent event) {
  if (Check(result)) NoteUnknown("OnPromotionEvent", event);
}

void OnShowDirectBanner(const Sdk::Result& result, PromotionEvent) { IsSuccess(result); }

void onPromotionViewCB(const Sdk::Result& result, PromotionEvent) { IsSuccess(result); }

void OnShowVaspDialog(const Sdk::Result& result) {
  if (result.errorCode == Sdk::ErrorCode::UserOut) {
    Sdk::publisher->Logout(OnAuthLogoutMsg);
    AppScene::ForceLoad(SceneType::LoginScene);
  } else {
    Check(result);
  }
}

void OnAuthShowTerms(const Sdk::Result& result) { Check(result); }

void OnEngagement(const Sdk::Result&, Sdk::EngagementType type, Sdk::EngagementState, const Json* param) {
  if (type == Sdk::EngagementType::Coupon) OnUserEngageCoupone(param);
}

void OnUserEngageCoupone(const Json* param) {
  constexpr StringId kCouponFailed{999056};
  if (!param) return;
  int code = -1;
  Guarded("Coupon result", [&] { code = JsonInt(*param, "code").value_or(-1); });
  auto* known =
      FindIf(kCouponTexts, [&](const CouponText& row) { return code >= row.firstCode && code <= row.lastCode; });
  MessageBoxUI::Open(
      {.msg = known ? Text(StringId{known->text}) : Format("{0} Code: {1}", Text(kCouponFailed).str(), code)});
}

}  // namespace VaspManager
