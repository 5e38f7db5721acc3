#version 330 core

in vec2 pageSpot;
in vec4 light;
in vec4 over;            // a colour, and how much of it lies over the picture
in vec4 change;          // dissolved, grey, glow
in float fog;

uniform sampler2D page;
uniform vec3 fogColor;

out vec4 color;

float wave(float x)
{
    return abs(fract(x) - 0.5) * 2.0;
}

void main()
{
    // Pages hold colours multiplied by their alpha, so a glowing picture is one that hides nothing behind it.
    vec4 c = texture(page, pageSpot);
    c.rgb = mix(c.rgb, vec3(dot(c.rgb, vec3(0.3, 0.59, 0.11))), change.y);
    c *= light;
    c.rgb = mix(c.rgb, over.rgb * c.a, over.a);

    // Blots grow until nothing is left, with an ember along their edge.
    vec2 p = pageSpot * 60.0;
    float blot = (wave(p.x + wave(p.y * 1.7)) + wave(p.y + wave(p.x * 1.3))) * 0.5;
    float left = blot - change.x * 1.2;
    float ember = clamp(1.0 - left * 6.0, 0.0, 1.0) * min(change.x * 8.0, 1.0);
    c.rgb = mix(c.rgb, vec3(1.0, 0.85, 0.5) * c.a, ember);
    c *= clamp(left * 10.0 + 1.0, 0.0, 1.0);

    c.rgb = mix(c.rgb, fogColor * c.a, fog);
    color = vec4(c.rgb, c.a * (1.0 - change.z));
}
