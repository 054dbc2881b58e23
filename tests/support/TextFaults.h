#pragma once

/// Lists what is wrong with the texts on the screen, a line for each label: a text that is cut off or very small, lies
/// over another, touches it or leaves the screen, shows an id, or is English on a screen of another language.
std::vector<std::string> TextFaults();
