/*
 * Counts from `current` to `next` in hundredths of the way. Set fixes both ends, and OnUpdate
 * works until they are equal; SetForce makes them equal at once, which also stops a running count.
 */
#include "ui/controls/UITweenNumber.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"

COMPONENT(UITweenNumber)

void UITweenNumber::Describe(Fields& f) { FIELDS(playTime, label, head, tail); }

void UITweenNumber::OnCreate() {
  if (!label) label = object().Get<Label>();
}

void UITweenNumber::Set(int64_t target, bool asMoney) {
  std::string digits = label ? label->shownText() : std::string();
  // Drops commas and words, so "1,250" is read as 1250.
  std::erase_if(digits, [](char c) { return c != '-' && (c < '0' || c > '9'); });
  Set(TryParseLong(digits).value_or(0), target, asMoney);
}

void UITweenNumber::Set(int64_t prev, int64_t target, bool asMoney) {
  isCurrency = asMoney;
  deltaTime = 0;
  next = target;
  // An inactive object skips the count: `increase` becomes 0 and the target is shown at once.
  current = object().activeInHierarchy() ? prev : next;
  increase = next - current;
  if (increase == 0) Show(next);
}

void UITweenNumber::SetForce(int64_t finish) {
  if (label) label->SetText(head + " " + Manage::Utility::GetMoneyText(finish) + " " + tail);
  current = next = finish;
}

void UITweenNumber::OnUpdate() {
  if (current == next) return;
  deltaTime += Time::realDelta;
  float length = std::min(playTime, 1.f);
  // A `playTime` of 0 gives 100 at once, without a division by zero. From 0 to 250, 40 hundredths
  // show 2 * 40 + 50 * 40 / 100 = 100.
  int hundredths = deltaTime < length ? TruncToInt(deltaTime / length * 100) : 100;
  // Calculated in two parts, because `increase * hundredths` could overflow.
  Show(current + increase / 100 * hundredths + increase % 100 * hundredths / 100);
  // `current` stays at the start until now, because each step is calculated from it.
  if (hundredths == 100) current = next;
}

void UITweenNumber::Show(int64_t value) {
  if (label) label->SetText(isCurrency ? Manage::Utility::GetMoneyText(value) : std::to_string(value));
}
