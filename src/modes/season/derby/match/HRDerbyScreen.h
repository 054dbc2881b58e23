#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class CardUI;
namespace Match {
class HRDerby;
struct HRDerbyPlayerEx;
}  // namespace Match
namespace Unit {
class TeamInfoUI;
}

/// What the screens of the derby's match share.
namespace HRDerbyScreen {

const Match::HRDerby& derby();
/// Shows a batter's card, with his values in this match if he plays in it.
void ShowCard(const Ref<CardUI>& card, const Match::HRDerbyPlayerEx& side);
void ShowTeam(Unit::TeamInfoUI& widget, const Match::HRDerbyPlayerEx& side);

}  // namespace HRDerbyScreen
