#pragma once

class Texture;

/// How the collection book shows a club or, above the clubs' numbers, one of the two leagues.
struct GroupLook {
  static GroupLook Of(int group);

  std::string name;
  Ptr<Texture> logo;
  Color color;
};
