#pragma once

/// Compiles and links in the current context; throws with the driver's reason.
unsigned LinkShaders(const std::string& vertex, const std::string& fragment);
