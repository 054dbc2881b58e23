#pragma once

class CardUI;
class IRecord;
class Label;
class StaffSmallCardUI;
struct PlayerInMatch;
namespace Match {
class Player;
class Team;
}  // namespace Match
namespace Unit {
class PlayerBaseUI;
class PlayerRecordUI;
class PlayerStatUI;
class TeamAbilityUnitUI;
class TeamInfoUI;
}  // namespace Unit

/// How the play screens show a team, its badges and its players' cards. A widget that is absent is skipped.
namespace Match::TeamDisplay {

/// How strongly a team's second colour shows behind its name.
constexpr float kWash = 0.4f;

void ShowTeam(const Ref<Unit::TeamInfoUI>& widget, const Team& team);
/// Fills a line about a player: his name, and his position, slot and rating in this match.
void ShowPlayer(Unit::PlayerBaseUI& widget, const Player& player, bool isBatter);
/// The player as the widgets of cards can show him.
PlayerInMatch InMatch(const Player& player);
/// Fills a card with the player's values in this match, and his condition.
void ShowCard(const Ref<CardUI>& card, const Player& player);
/// Fills a list of stats with the player's values in this match. A tutorial shows those of his card.
void ShowStats(Unit::PlayerStatUI& widget, const Player& player);
/// A batter's average, home runs and runs batted in, or a pitcher's earned run average, wins and strikeouts.
void ShowRecord(Unit::PlayerRecordUI& widget, const Ptr<IRecord>& record, bool isPitcher);
/// Shows the team's badges. The last widget is for the one that the team's cards have earned, the others are for those
/// that were made or bought.
void ShowAbilities(std::span<const Ref<Unit::TeamAbilityUnitUI>> badges, const Team& team);
/// Manager, pitching coach, batting coach; a label stands in for each who is missing.
void ShowStaff(std::span<const Ref<StaffSmallCardUI>> cards, std::span<const Ref<Label>> emptyLabels, const Team& team);
/// "3rd"
std::string InningName(int inning);

}  // namespace Match::TeamDisplay
