using EmberWilds.Desktop;

// This file must not use the game's own libraries itself: if one were missing, the program would end without a word.
// CommandLine may use them
try
{
    return CommandLine.Run(args);
}
catch (Exception error) when (BrokenProgram.IsSeenIn(error))
{
    BrokenProgram.Tell(error, BrokenProgram.IsTrial(args));
    return 1;
}
