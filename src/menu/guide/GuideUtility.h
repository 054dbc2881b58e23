#pragma once

class Texture;

namespace Guide::App::Utility {

bool IsActiveGuide(int UID);
bool IsActiveGuideByScene(int mainScene, int subScene);
bool IsActiveGuideByScene(int mainScene);
/// Returns a page's text, or its id if there is no text in the user's language.
std::string GetStringGuide(int UID);

// These describe the guide of the user's baseball team; they are empty if the table has no row for it.
Ptr<Texture> GetGuideTexture();
std::string GetGuideName();
std::string GetTeamName();

}  // namespace Guide::App::Utility
