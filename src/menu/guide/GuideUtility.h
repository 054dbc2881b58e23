#pragma once

class Texture;

namespace Guide::App::Utility {

bool IsActiveGuide(int UID);
bool IsActiveGuideByScene(int mainScene, int subScene);
bool IsActiveGuideByScene(int mainScene);
/// A page without a text in the user's language shows its id.
std::string GetStringGuide(int UID);

// Of the user's club; empty when it has no row.
Ptr<Texture> GetGuideTexture();
std::string GetGuideName();
std::string GetTeamName();

}  // namespace Guide::App::Utility
