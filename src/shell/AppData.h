#pragma once

/// The second stage of the start-up: the tables, the sound and the managers of the user's state.
namespace AppData {

bool isValid();
/// False if a table that every screen needs is missing or damaged. `TableManager::failed` names all tables that could
/// not be loaded.
bool Initialize();
/// Loads what the game modes have stored on this device for the signed-in user.
void RegLoad();
/// Updates the timed events, and the announcements and notices of the bottom bar. Called in every frame, even before
/// `Initialize`.
void Update();
/// Harmless when nothing was initialised.
void Destroy();

}  // namespace AppData

/// All master data tables, and what is derived from them.
namespace AppTables {

bool isValid();
bool Initialize();
void Destroy();

}  // namespace AppTables
