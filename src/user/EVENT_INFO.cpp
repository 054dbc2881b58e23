/*
 * Stores the announced skill and awakening events and answers what bonus they give. Both add
 * functions overwrite the entry with the same key or append a new one, so a repeated announcement
 * does not count twice.
 */
#include "user/EVENT_INFO.h"

namespace Net::EVENT_INFO {
namespace {

SkillEvent* FindSkillEvent(SkillEventType type) {
  return FindIf(skillEvents, [type](const SkillEvent& event) { return event.type == type; });
}

}  // namespace

void Add_SkillEvent(SkillEvent skillEvent) {
  SkillEvent* held = FindSkillEvent(skillEvent.type);
  (held ? *held : skillEvents.emplace_back()) = skillEvent;
}

int Get_SkillEventValue(SkillEventType type) {
  const SkillEvent* held = FindSkillEvent(type);
  return held ? held->value : 0;
}

void AddAwakeningExpEvt(uint8_t kind, int addExpRate) {
  auto* held = FindIf(awakeningExpEvts, [kind](const AwakeningExpEvent& event) { return event.cardKind == kind; });
  (held ? *held : awakeningExpEvts.emplace_back()) = {kind, addExpRate};
}

int GetAwakeningExpRate(int cardKind) {
  int bonus = 0;
  // With the entries {0, 10} and {3, 20}, kind 3 gets 30 and kind 5 gets 10.
  for (const AwakeningExpEvent& event : awakeningExpEvts) {
    if (event.cardKind == 0 || event.cardKind == cardKind) bonus += event.rate;
  }
  return bonus;
}

// Writes the same two variables as `SetAwakeningManagerCostRate` and `SetAwakeningCoachCostRate`,
// so the last call counts.
void SetAwakeningStaffCostRate(uint8_t staffType, int rate) {
  if (staffType > 1) return Log::Error("Invalid Staff Type.");
  (staffType == 0 ? awakeningManagerDisRate : awakeningCoachDisRate) = rate;
}

}  // namespace Net::EVENT_INFO
