#pragma once

/// What a reader would stumble over on the screen now, a line for each label: a text that is cut off or very small,
/// lies over another, touches it or leaves the screen, shows an id, or is English on a screen of another language.
std::vector<std::string> TextFaults();
