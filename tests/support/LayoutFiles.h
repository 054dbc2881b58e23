#pragma once

/// The paths of all layouts, as `LoadTemplate` takes them.
std::vector<std::string> LayoutFiles();
