#pragma once

/// The game's window: it shows the frames and passes on what the person does.
namespace Window {

/// Returns false if no window can be shown; the log then says why.
bool Open(const std::string& title, glm::ivec2 size = {1280, 720});
/// Runs frames until the person closes the window or `Platform::Quit` is called; then ends the world and closes.
void Run();

}  // namespace Window
