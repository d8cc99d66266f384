/*
 * Holds the help that Program prints, before it returns 2, when no scene is named as the first
 * argument. The switches described here are read in Program and the actions are the cases of
 * Actions.Play. Nothing but care keeps the text and those two in step, so a new switch or action
 * has to be entered here by hand.
 */
namespace Leaflock.Look;

internal static class Guide
{
    /// <summary>
    /// A raw literal: the indent of the closing quotes is taken off each line, so deeper indents
    /// reach the console and no line of text may start further left. Single double quotes need no
    /// escape, but three in a row would end it. In the example the whole line of actions stands in
    /// double quotes to reach the program as one argument, which is why names with spaces take
    /// single ones.
    /// </summary>
    public const string Text = """
        Plays a scene without a display and writes pictures of it.

          dotnet run --project tools/look -- HouseInside --fresh --do "wait 2; drag Mama SofaLagoon; wait 1; shot; tap 640,400; wait 3" --out out/house.png

          --do "..."      what the player does, separated by semicolons (below)
          --out FILE      the picture at the end, out/look.png without it; each "shot" gets a number: house-1.png
          --size 1280x800
          --strip         all pictures side by side in one file
          --part 700,400,300,280   keeps only this part of each: left, top, width, height
          --fresh         starts without the player's preferences; they are never changed
          --story         the same, and plays the story's beginning instead of passing over it
          --tidy          like --fresh, and no job waits in the house
          --log           shows the game's plain log lines too

        A place is an object's name, names on the way to it (Kitchen/Fridge), or pixels from the upper left (640,400).
        Names with spaces stand in 'quotes'.

          wait SECONDS         tap PLACE            drag PLACE PLACE
          hold PLACE PLACE     release PLACE        drags without letting go; lets go
          carry PLACE PLACE                         the same for furniture: the finger rests first
          tap PLACE 1                               with the second finger, as with a mouse's other button
          touch PLACE                               a finger comes down and stays
          pinch PLACE 200 400  two fingers, from one distance to the other
          use PERSON THING     as if somebody had been put down at a thing's circle
          left THING SECONDS   what is done there ends that soon
          view THING 3         the camera goes there; the number is half the height of the view
          key Escape           type 'some text'     scene NAME
          shop Outdoors        what is sold for a room; those of the garden and the roof stand together
          switch NAME VALUE    a variant, for what begins later: switch AB_find_task 2; scene HouseInside
          debug                menu                 the debug mode; the testers' menu without its gate
          duel TicTacToe       against a friend; "duel TicTacToe 0.5" against the computer, from 0 to 1
          shot                 text                 takes a picture; prints all visible texts
          film FILE.avi 3      what happens in the next seconds, as a film that the game can show
          sounds               prints what was heard until now: from when to when, how loud, which file
          tree                 prints the objects
        """;
}
