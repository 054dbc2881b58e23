#pragma once

class Texture;

namespace Manage::Utility {

Ptr<Texture> GetPopupBGTextrue(std::string_view name);

}  // namespace Manage::Utility
