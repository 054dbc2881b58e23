#pragma once

class Label;
class Picture;
class Sprite;

/// The values of a club's `teamLeague`.
constexpr int kLeagueEL = 1, kLeagueWL = 2;

/// Shows a league's emblem, name and colour, and the name of one of its divisions. A screen may lack some of these
/// widgets.
struct LeagueLook {
  void Describe(Fields& f);
  void ApplyLeagueUI(int league, int division);

  Ref<Picture> texture_League;
  Ref<Sprite> sprite_LeagueColor;
  Ref<Label> label_League, label_Division;
};
