#pragma once

class Label;
class Picture;
class Sprite;

/// The values of a club's `teamLeague`.
constexpr int kLeagueEL = 1, kLeagueWL = 2;

/// Shows a league's emblem, name and colour, and one of its divisions, in whichever of these widgets a screen has.
struct LeagueLook {
  void Describe(Fields& f);
  void ApplyLeagueUI(int league, int division);

  Ref<Picture> texture_League;
  Ref<Sprite> sprite_LeagueColor;
  Ref<Label> label_League, label_Division;
};
