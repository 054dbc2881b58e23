#pragma once

class Texture;

namespace Guide::App::Utility {

bool IsActiveGuide(int UID);
bool IsActiveGuideByScene(int mainScene, int subScene);
bool IsActiveGuideByScene(int mainScene);
/// Returns a page's text, or its id if there is no text in the user's language.
std::string GetStringGuide(int UID);

// Each baseball team has a character who guides its users through the game. These return the picture, the name and the
// team of the user's guide; they are empty if the table has no row for the team.
Ptr<Texture> GetGuideTexture();
std::string GetGuideName();
std::string GetTeamName();

}  // namespace Guide::App::Utility
