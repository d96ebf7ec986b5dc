using EmberWilds.Desktop;

// Nothing here may use the game's own libraries, only what is called from here: a missing library would end the program before this line
try
{
    return CommandLine.Run(args);
}
catch (Exception error) when (BrokenProgram.IsSeenIn(error))
{
    BrokenProgram.Tell(error, BrokenProgram.IsTrial(args));
    return 1;
}
