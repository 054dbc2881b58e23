/*
 * Shows one request at a time and keeps alerts that must be read in a list of covered ones. The
 * buttons, the back key and an expired countdown all end in `Answer`, which hides the box, calls
 * the request's callback and then brings back the alert that was covered last, unless the callback
 * has opened a box. `Open` does not use `Answer`: it answers or covers the shown request itself,
 * so that no covered alert comes up in between.
 */
#include "ui/boxes/MessageBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "ui/boxes/IfOk.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/MessageBox", MessageBoxUI)

namespace {

/// Adds a copy of a row that the layout keeps hidden, and shows it.
Ref<Object> AddRow(const Ref<Object>& grid, const Ref<Object>& row) {
  Ref<Object> copy = grid ? UIUtil::GetFromTemplate(grid, row) : nullptr;
  UIUtil::SetActive(copy, true);
  return copy;
}

}  // namespace

Ref<MessageBoxUI> MessageBoxUI::Open(BoxMessage message, MessageBoxExtras extras) {
  // A box that is still open is answered for the user, but an alert that must be read is only covered, and shown again
  // later. If the answer opens another box, nobody has seen that one yet, so it is covered, too.
  for (int answered = 0; main && main->shown_; ++answered) {
    const BoxMessage& waiting = main->shown_->message;
    bool mustBeRead = waiting.msgType == MsgType::Ok && waiting.notiType == NotiType::Alert && waiting.onMsg;
    // Only a callback can open a box again, and only the first pass calls one. The second pass
    // covers or merges, so the loop ends there.
    if (!mustBeRead && answered == 0) {
      // `waiting` refers into `shown_`, which `Hide` empties, so the answer is worked out first.
      MsgID id = waiting.breakAnswer();
      main->Hide().message.onMsg(id);
    } else if (Request covered = main->Hide(); covered.message.msg.str() != message.msg.str()) {
      main->covered_.push_back(std::move(covered));
    } else {
      // Two alerts with the same text are shown once, and one answer serves both.
      message.onMsg = [first = covered.message, second = message.onMsg](MsgID id) {
        // An alert with one button gets `Ok` even if the new box is cancelled, since it has no
        // other answer.
        first.onMsg(first.msgType == MsgType::Ok ? MsgID::Ok : id);
        second(id);
      };
    }
  }
  if (main) main->Show({std::move(message), std::move(extras)});
  return main;
}

Ref<MessageBoxUI> MessageBoxUI::Ask(BoxMessage question, Callback<> onOk, MessageBoxExtras extras) {
  question.msgType = MsgType::OkCancel;
  question.onMsg = IfOk(std::move(onOk));
  return Open(std::move(question), std::move(extras));
}

void MessageBoxUI::Close() {
  // One break for the shown box and one for each covered alert: two covered make three. The number
  // is fixed beforehand, so that callbacks which open new boxes cannot keep the loop going.
  for (int left = main ? Count(main->covered_) : -1; left >= 0 && main; --left) main->Break();
}

void MessageBoxUI::CancelQuestion() {
  if (main && main->shown_ && main->shown_->message.msgType == MsgType::OkCancel) main->Break();
}

void MessageBoxUI::DropCovered() {
  if (main) main->covered_.clear();
}

void MessageBoxUI::Describe(Fields& f) {
  FIELDS(uiTitle, uiMessage, uiOutLine, grupCost, gridCost, group_Event, gridEvent, goOneBtn, goTwoBtn, animation);
  METHOD(OnOk);
  METHOD(OnCancel);
}

void MessageBoxUI::Clear() {
  // The request is dropped without an answer.
  if (shown_) Hide();
  covered_.clear();
}

bool MessageBoxUI::Shuts() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  Break();
  return true;
}

void MessageBoxUI::OnOk() {
  Answer(MsgID::Ok);
  AppSound::PlayUISound(UIEffectSound::Ok);
}

void MessageBoxUI::OnCancel() {
  Answer(MsgID::Cancel);
  AppSound::PlayUISound(UIEffectSound::Cancel);
}

void MessageBoxUI::Break() {
  if (shown_) Answer(shown_->message.breakAnswer());
}

void MessageBoxUI::Add_Event(const Text& strEvent) {
  if (!strEvent.empty()) UIUtil::SetLabel(AddRow(gridEvent, group_Event), "Label_EventStr", strEvent);
}

void MessageBoxUI::Show(Request request) {
  const auto& [message, extras] = shown_.emplace(std::move(request));
  SetActive(true);
  if (animation && !extras.isPlayAni) animation->JumpToEnd();

  UIUtil::SetLabel(uiTitle, message.titleText());
  UIUtil::SetColor(uiOutLine, message.outlineColor());
  UIUtil::SetLabel(uiMessage, message.msg);
  UIUtil::SetActive(goOneBtn, message.msgType == MsgType::Ok);
  UIUtil::SetActive(goTwoBtn, message.msgType == MsgType::OkCancel);
  UIUtil::SetLabel(goOneBtn, "Label.Ok", message.okText());
  UIUtil::SetLabel(goTwoBtn, "Label.Ok", message.okText());
  UIUtil::SetLabel(goTwoBtn, "Label.Cancel", message.cancelText());
  AddCost(extras.nCash, extras.nCashOrigin, "CASH_GOLD_002");
  AddCost(extras.nGold, extras.nGoldOrigin, "CASH_GOLD_001");
  AddCost(extras.nMileage, extras.nMileageOrigin, "CASH_GOLD_003");
  if (extras.timer) Start(Countdown(message.msg.str(), *extras.timer));
}

void MessageBoxUI::AddCost(int64_t cost, int64_t origin, std::string_view sprite) {
  constexpr StringId kTotal{900415};
  if (cost == -1) return;
  Ref<Object> row = AddRow(gridCost, grupCost);
  UIUtil::SetLabel(row, "Label_CostTitle", kTotal);
  UIUtil::SetLabel(row, "Label_Cost", Manage::Utility::GetMoneyText(cost));
  // A cost of 80 with an origin of 100 shows both prices; the default origin of -1 hides the
  // second label.
  UIUtil::SetActive(UIUtil::SetLabel(row, "Label_Cost_Origin", Manage::Utility::GetMoneyText(origin)), origin >= 1);
  UIUtil::SetSprite(row, "Sprite_CostIcon", sprite);
}

Routine MessageBoxUI::Countdown(std::string pattern, ExpireTimer timer) {
  while (!timer.isExpire()) {
    UIUtil::SetLabel(uiMessage, Format(pattern, Manage::Utility::GetRemainTimeText(timer.remainTime())));
    co_await RealSeconds{1};
  }
  // At the deadline the box answers as if closed without a button, so a question counts as
  // cancelled.
  Break();
}

MessageBoxUI::Request MessageBoxUI::Hide() {
  if (gridCost) gridCost->DestroyChildren();
  if (gridEvent) gridEvent->DestroyChildren();
  SetActive(false);
  return *std::exchange(shown_, std::nullopt);
}

void MessageBoxUI::Answer(MsgID id) {
  if (!shown_) return SetActive(false);
  // The box is hidden before the callback runs, so that a callback which calls `Open` finds no box
  // to answer or cover.
  Hide().message.onMsg(id);
  // The callback may have destroyed this box or opened another one. In that case the covered
  // alerts wait for the other one's answer.
  if (!isAlive() || shown_ || covered_.empty()) return;
  Request next = std::move(covered_.back());
  covered_.pop_back();
  Show(std::move(next));
}
