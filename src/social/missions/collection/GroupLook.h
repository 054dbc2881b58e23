#pragma once

class Texture;

/// How the collection book shows a group: a club, or one of the two leagues, whose numbers follow those of the clubs.
struct GroupLook {
  static GroupLook Of(int group);

  std::string name;
  Ptr<Texture> logo;
  Color color;
};
