#pragma once

#include "ui/boxes/MessageTypes.h"

/// Gives a card a new skill, for diamonds or after an advert; `uID` is the card's unique id.
namespace Manage::App::PlayerSkill {

void OnPlayerSkillChange(int uID);
void OnMsgSkillChange(MsgID id);
void OnADMsgSkillChange();
void OnSend_PLAYER_SKILL(int uID, bool isCommercial);

}  // namespace Manage::App::PlayerSkill

/// Changes a card's play style with an item.
namespace Manage::App::PlayStyle {

void OnPlayStyleChange(int uID);
void OnMsgPlayStyleChange(MsgID id);

}  // namespace Manage::App::PlayStyle
