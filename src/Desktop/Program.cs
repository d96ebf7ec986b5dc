using EmberWilds.Desktop;

// Whatever needs one of the game's own libraries is called from here, or a missing one would end the program before this line
try
{
    return CommandLine.Run(args);
}
catch (Exception error) when (BrokenProgram.IsSeenIn(error))
{
    BrokenProgram.Tell(error, BrokenProgram.IsTrial(args));
    return 1;
}
